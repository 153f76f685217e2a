import { BlockWidgetContainer, getTextLook } from '../text-styles';

import type { Widget } from './widget';

interface Props {
  widget: Widget<'localeBlockTextWidget'>;
  /** Some pages have their headings at the left. */
  pageSlug: string | null | undefined;
  isInverted?: boolean;
}

export const TextWidget = ({ widget, pageSlug, isInverted = false }: Props) => (
  <BlockWidgetContainer
    content={widget.localeBlockTextContent?.localeRaw}
    {...getTextLook(pageSlug ?? '', isInverted)}
  />
);
