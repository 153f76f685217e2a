import { useId, type ComponentType, type ReactNode } from 'react';

import { RotateAnimatedView } from '@/components/common/rotate-animated-view';
import type { BoxProps, ScrollViewProps } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import type { PressableProps } from '@/ruv/components/pressable';
import type { TextProps } from '@/ruv/components/text';

import { List, ListItem, ListItemTitle } from './list';

import {
  AccordionActivatorButton,
  AccordionContentWrapper,
  accordionItemTestIds,
  AccordionWrapper,
  SpreadContentContainer,
  useAccordionItem,
  type OnInteract,
} from '.';

/** What an item shows beside its title; a plus sign unless told otherwise. */
export enum IconType {
  ARROW = 'arrow',
}

export const Accordion = (props: ScrollViewProps) => <List testID="accordion" {...props} />;

interface AccordionIconProps {
  isOpen: boolean;
  iconType?: IconType;
  iconFromDeg?: number;
}

function AccordionIcon({ isOpen, iconType, iconFromDeg = 0 }: AccordionIconProps) {
  const isArrow = iconType === IconType.ARROW;
  return (
    <RotateAnimatedView
      isRotated={isOpen}
      fromDeg={isArrow ? iconFromDeg : 0}
      toDeg={isArrow ? 90 : 45}
    >
      <Icon
        variant={isArrow ? 'next' : 'add'}
        width={isArrow ? '16px' : '24px'}
        color="token.icon-default"
        aria-hidden
      />
    </RotateAnimatedView>
  );
}

interface AccordionItemProps
  extends Omit<BoxProps, 'children'>, Omit<AccordionIconProps, 'isOpen'> {
  title: ReactNode;
  children?: ReactNode;
  /** Tells an open item apart by its colour. */
  activeHighlight?: boolean;
  onInteract?: OnInteract;
  contentWrapper?: ComponentType<BoxProps>;
  _accordionActivatorButton?: PressableProps;
  _listItemTitle?: TextProps;
}

/** A row that opens to what it holds. */
export function AccordionItem({
  title,
  children,
  activeHighlight = false,
  onInteract,
  iconType,
  iconFromDeg,
  contentWrapper: ContentWrapper = AccordionContentWrapper,
  _accordionActivatorButton,
  _listItemTitle,
  ...rest
}: AccordionItemProps) {
  const { isActive, handleToggle } = useAccordionItem({ onInteract });
  const contentId = useId();
  return (
    <AccordionWrapper testID={accordionItemTestIds.accordionItemTestId}>
      <ListItem borderBottomWidth={0} {...rest} activeHighlight={activeHighlight && isActive}>
        <AccordionActivatorButton
          testID={accordionItemTestIds.accordionActivatorButtonTestId}
          role="button"
          aria-expanded={isActive}
          {...{ 'aria-controls': isActive ? contentId : undefined }}
          {..._accordionActivatorButton}
          onPress={() => handleToggle()}
        >
          <SpreadContentContainer gap="$2">
            <ListItemTitle
              flexShrink={1}
              testID={accordionItemTestIds.accordionItemTitleTestId}
              {..._listItemTitle}
            >
              {title}
            </ListItemTitle>
            <AccordionIcon isOpen={isActive} iconType={iconType} iconFromDeg={iconFromDeg} />
          </SpreadContentContainer>
        </AccordionActivatorButton>
        {isActive ? (
          <ContentWrapper id={contentId} testID={accordionItemTestIds.accordionItemContentTestId}>
            {children}
          </ContentWrapper>
        ) : null}
      </ListItem>
    </AccordionWrapper>
  );
}
