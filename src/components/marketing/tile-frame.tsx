import { HorizontalPosition } from '@/components/rich-text/typography-block';
import { HStack } from '@/ruv/components/box';

export { HorizontalPosition };

export enum TileSize {
  FULL = 'full',
  HALF = 'half',
}

/** The order of a tile's button and terms. */
export enum Direction {
  DEFAULT = 'row',
  REVERSE = 'row-reverse',
}

/** The content service writes "left" and "LEFT"; what names no place has none. */
export const getAlignment = (text: string | null | undefined): HorizontalPosition | undefined =>
  HorizontalPosition[text?.toUpperCase() as keyof typeof HorizontalPosition];

/** Holds one tile, or a pair. */
export const Section = HStack.withConfig({
  width: 'full',
  maxWidth: '962px',
  mx: 'auto',
  justifyContent: 'center',
  gap: '$4',
});

const JUSTIFY = {
  [HorizontalPosition.LEFT]: 'flex-start',
  [HorizontalPosition.CENTER]: 'center',
  [HorizontalPosition.RIGHT]: 'flex-end',
} as const;

interface ButtonContainerProps {
  buttonPosition?: HorizontalPosition;
  isShowingTwoButtons?: boolean;
  $direction?: Direction;
}

/** The foot of a tile: one control stands where the tile says, two stand at the ends. */
export const ButtonContainer = HStack.withConfig<ButtonContainerProps>(
  ({
    buttonPosition = HorizontalPosition.LEFT,
    isShowingTwoButtons = false,
    $direction = Direction.DEFAULT,
  }) => ({
    flexDirection: $direction,
    alignItems: 'center',
    justifyContent: isShowingTwoButtons ? 'space-between' : JUSTIFY[buttonPosition],
  }),
);
