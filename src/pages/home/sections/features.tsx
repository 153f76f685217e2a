import { memo, useState } from 'react';
import { FlatList, type ListRenderItem } from 'react-native';

import { LayoutContainer } from '@/components/layout-container';
import { LoadingAnimation } from '@/components/loaders/loading-animation';
import { useFormatMessage } from '@/state/intl/format-message';

import { HomeSection, type HomePart } from './section';

const keyExtractor = ({ _id }: HomePart, place: number) => _id || `${place}_item`;

interface Props {
  components: readonly HomePart[];
  /** Of the list, in px. */
  height: number;
  onRetry: () => void;
}

/** More may be on its way. */
const LOADING = 'Loading';

/** The parts of the home page, one below the other. */
export const Features = memo(function Features({ components, ...shared }: Props) {
  const formatMessage = useFormatMessage();
  const [hasReachedEnd, setHasReachedEnd] = useState(false);
  const count = components.length;
  // A row and no footer, which would stand in sight first and then be pushed down by each new part.
  const more = { _id: `${LOADING}-${count}`, __typename: LOADING };

  const renderItem: ListRenderItem<HomePart> = ({ item, index }) =>
    item.__typename === LOADING ? (
      <LayoutContainer>
        <LoadingAnimation aria-label={formatMessage({ id: 'loading' })} />
      </LayoutContainer>
    ) : (
      <HomeSection part={item} place={index} count={count} {...shared} />
    );
  return (
    <FlatList
      data={hasReachedEnd ? components : [...components, more]}
      renderItem={renderItem}
      keyExtractor={keyExtractor}
      initialNumToRender={2}
      windowSize={7}
      onEndReachedThreshold={0.01}
      onEndReached={() => setHasReachedEnd(true)}
      showsVerticalScrollIndicator={false}
    />
  );
});
