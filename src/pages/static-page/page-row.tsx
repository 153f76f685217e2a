import type { ReactNode } from 'react';

import { LayoutContainer } from '@/components/layout-container';
import type { StaticPage, StaticPageWidget } from '@/remote/content/static-page-types';
import { Box } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { NutritionExplorerWidget } from '@/pages/nutrition/explorer';

import { staticPageTheme } from './theme';
import { AccordionWidget } from './widgets/accordion';
import { AnchorLinksWidget, AnchorWidget } from './widgets/anchors';
import { CallToActionWidget } from './widgets/call-to-action';
import { Header } from './widgets/header';
import { ImageWidget } from './widgets/image';
import { PreviewWidget } from './widgets/preview';
import { RewardsCarouselWidget } from './widgets/rewards-carousel';
import { TextWidget } from './widgets/text';
import { VideoWidget } from './widgets/video';
import { WebView } from './widgets/web-view';
import { VideoWidget as YoutubeWidget } from './widgets/youtube';

/** Says to editors, who look at their page in the app, that it can't show this. */
const UnknownWidget = ({ text, kind }: { text: string; kind: string | undefined }) => (
  <LayoutContainer>
    <Text>{text}</Text>
    <Text>{`Placeholder: ${kind ?? ''}`}</Text>
  </LayoutContainer>
);

const inverted = { bg: staticPageTheme.rowInversionBackgroundColor } as const;

/** One part of a page, as wide as the screen. */
export function PageRow({
  widget,
  page,
}: {
  widget: StaticPageWidget;
  page: StaticPage;
}): ReactNode {
  switch (widget._type) {
    case 'rewardsCarouselWidget':
      return (
        <LayoutContainer>
          <RewardsCarouselWidget {...widget} />
        </LayoutContainer>
      );
    case 'headerWidget':
      return <Header {...widget} />;
    case 'anchorWidget':
      return <AnchorWidget id={widget.anchorName?.locale ?? ''} />;
    case 'anchorLinksWidget':
      return <AnchorLinksWidget widgets={page.widgets ?? []} />;
    case 'localeBlockTextWidget': {
      const isInverted = widget.blockTextInversion === true;
      return (
        <Box {...(isInverted ? inverted : undefined)}>
          <LayoutContainer>
            <TextWidget widget={widget} pageSlug={page.path?.current} isInverted={isInverted} />
          </LayoutContainer>
        </Box>
      );
    }
    case 'imageWidget':
      return <ImageWidget {...widget} />;
    case 'callToActionWidget':
      return <CallToActionWidget {...widget} />;
    case 'accordionWidget':
      return (
        <LayoutContainer>
          <AccordionWidget {...widget} />
        </LayoutContainer>
      );
    case 'previewWidget':
      return (
        <LayoutContainer>
          <PreviewWidget {...widget} />
        </LayoutContainer>
      );
    case 'nutritionExplorerWidget':
      return <NutritionExplorerWidget {...widget} />;
    case 'videoWidget':
      return <VideoWidget {...widget} />;
    case 'youtubeWidget':
      return <YoutubeWidget {...widget} />;
    case 'webViewWidget':
      return <WebView {...widget} />;
    case 'multiWidget':
      return <UnknownWidget text="Unknown Widget (not implemented)" kind={widget._type} />;
    default:
      // The query names no fields of a kind that came later, not even its name.
      return <UnknownWidget text="Unkown Widget (not implemented)" kind={widget._type} />;
  }
}
