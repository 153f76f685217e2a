/*
 * Sets whole-page frames into small boxes, so that several can be seen and measured on one page.
 * Frames lays out two CardModal, one DrawerPage and one PullToReloadScrollView in a column;
 * Question fills the drawer with an accordion item that opens and closes. Most texts go through
 * say with an English and a French version, and the long French titles put the headers under more
 * strain.
 */
import {
  accordionItemTestIds,
  AccordionActivatorButton,
  AccordionContentWrapper,
  AccordionWrapper,
  SpreadContentContainer,
  useAccordionItem,
} from '@/components/accordion';
import { CardModal } from '@/components/card-modal';
import { RotateAnimatedView } from '@/components/common/rotate-animated-view';
import { DrawerPage } from '@/components/drawer-page';
import { PullToReloadScrollView } from '@/components/loaders/pull-to-reload-scroll-view';
import { Box, Icon, Text, VStack } from '@/ruv';
import { ActionButton } from '@/ruv/components/action-button';

import { say } from './say';

/**
 * The fixed height gives the frames a bounded space. Because overflow is hidden, findMisfits takes
 * this box as a clip: text that reaches more than 1 px past its bottom, with no scrolling box
 * between, is reported as cut off.
 */
const Window = Box.withConfig({ height: '360px', overflow: 'hidden', borderRadius: 8 });
const noop = () => undefined;

/**
 * isActive drives aria-expanded, the turn of the icon by 45 degrees and whether the answer is
 * mounted, so a closed answer isn't in the document at all.
 */
function Question() {
  const { isActive, handleToggle } = useAccordionItem();
  return (
    <AccordionWrapper testID={accordionItemTestIds.accordionItemTestId}>
      <AccordionActivatorButton
        role="button"
        aria-expanded={isActive}
        testID={accordionItemTestIds.accordionActivatorButtonTestId}
        onPress={() => handleToggle()}
      >
        <SpreadContentContainer>
          <Text testID={accordionItemTestIds.accordionItemTitleTestId} flexShrink={1}>
            {say('Where is my order?', 'Où en est ma commande et quand sera-t-elle prête?')}
          </Text>
          <RotateAnimatedView isRotated={isActive} toDeg={45}>
            <Icon variant="add" aria-hidden />
          </RotateAnimatedView>
        </SpreadContentContainer>
      </AccordionActivatorButton>
      {isActive ? (
        <AccordionContentWrapper testID={accordionItemTestIds.accordionItemContentTestId}>
          <Text>{say('On the grill.', 'Sur le gril.')}</Text>
        </AccordionContentWrapper>
      ) : null}
    </AccordionWrapper>
  );
}

/** The frames of whole pages, each in a small window of its own. */
export const Frames = () => (
  <VStack gap="$3">
    <Window>
      <CardModal
        headerText={say('Your order', 'Votre commande à emporter de ce soir')}
        scrollView
        standardPadding
        footer={
          <ActionButton fullWidth onPress={noop}>
            {say('Go to checkout', 'Passer à la caisse')}
          </ActionButton>
        }
      >
        <Text>{say('Two Flame Doubles', 'Deux Doubles Flamme au bacon')}</Text>
      </CardModal>
    </Window>
    <Window>
      <CardModal headerText="Loading" isLoading dismissType="back" standardPadding>
        <Text>{say('The title is on its way', 'Le titre arrive')}</Text>
      </CardModal>
    </Window>
    <Window>
      <DrawerPage headerText={say('Help', 'Préférences de communication et de confidentialité')}>
        <Question />
      </DrawerPage>
    </Window>
    <Window testID="pull-to-reload">
      <PullToReloadScrollView onRefresh={noop}>
        <Text>{say('Pull me down', 'Tirez-moi vers le bas')}</Text>
      </PullToReloadScrollView>
    </Window>
  </VStack>
);
