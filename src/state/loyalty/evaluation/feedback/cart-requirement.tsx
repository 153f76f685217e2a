import { Fragment } from 'react';

import { Span } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

/** A product that the cart still needs. */
export interface RequiredProduct {
  id: string;
  name: string;
  /** How many more of it. */
  quantity: number;
  onPress: () => void;
}

/**
 * "Add 1 Coffee or 1 Tea and 1 Muffin to unlock this offer": one product of each group is needed.
 * Every product leads to its page. To be shown within a text.
 */
export function CartRequirement({ groups }: { groups: readonly (readonly RequiredProduct[])[] }) {
  const formatMessage = useFormatMessage();
  return (
    <>
      {formatMessage({ id: 'add' })}{' '}
      {groups.map((products, at) => (
        <Fragment key={products.map(({ id }) => id).join()}>
          {at > 0 ? ` ${formatMessage({ id: 'and' })} ` : null}
          {products.map(({ id, quantity, name, onPress }, place) => (
            <Fragment key={id}>
              {place > 0 ? ` ${formatMessage({ id: 'or' })} ` : null}
              <Span bold role="link" onPress={onPress}>
                {quantity} {name}
              </Span>
            </Fragment>
          ))}
        </Fragment>
      ))}{' '}
      {formatMessage({ id: 'unlockCartReq' })}
    </>
  );
}
