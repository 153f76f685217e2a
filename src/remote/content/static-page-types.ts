import type { NutritionExplorerWidgetFragment } from '@/generated/sanity-graphql';
import type { RichTextBlock } from '@/utils/intl/content-locale';

/** A field in the guest's language. */
type Localized<Value = string> = { locale?: Value | null } | null;
type Slug = { _key?: string | null; _type?: string; current?: string | null } | null;
type Picture = {
  asset?: { _id: string; metadata?: { blurHash?: string | null } | null } | null;
};
type Video = {
  asset?: { assetId?: string | null; path?: string | null; url?: string | null } | null;
};

interface WidgetFields {
  youtubeWidget: { videoId: string | null; videoAutoplay: boolean | null };
  headerWidget: {
    headingContent: Localized;
    taglineContent: Localized;
    headerImage: Localized<Picture>;
  };
  videoWidget: { video: Localized<Video>; caption: Localized; attributionLink: string | null };
  accordionWidget: {
    accordionTitle: Localized;
    accordionContent: { collapsedContent: Localized; expandedContent: Localized }[] | null;
  };
  localeBlockTextWidget: {
    blockTextInversion: boolean | null;
    localeBlockTextContent: { localeRaw?: RichTextBlock[] | null } | null;
  };
  previewWidget: {
    previewContent:
      | {
          previewImage: Localized<Picture>;
          titleText: Localized;
          bodyText: Localized;
          linkText: Localized;
          linkURL: string | null;
          localizedLinkURL: Localized;
        }[]
      | null;
  };
  imageWidget: { caption: Localized; attributionLink: string | null; image: Localized<Picture> };
  callToActionWidget: {
    callToActionContent:
      | {
          heading: Localized;
          subheading: Localized;
          body: Localized;
          buttonText: Localized;
          buttonLink: string | null;
          link: Localized;
          image: Localized<Picture>;
        }[]
      | null;
  };
  fixedCallToActionWidget: {
    fixedCallToActionContent:
      | {
          buttonTextAuthenticated: Localized;
          buttonTextUnauthenticated: Localized;
          linkAuthenticated: Localized;
          linkUnauthenticated: Localized;
        }[]
      | null;
  };
  anchorWidget: { anchorName: Localized };
  rewardsCarouselWidget: {
    rewardsCarouselTitle: Localized;
    rewardsCarouselDescription: Localized;
    rewardCarouselCategories:
      | ({
          _id: string;
          label: Localized;
          rewards: ({ _id: string; name: Localized; image: Localized<Picture> } | null)[] | null;
        } | null)[]
      | null;
  };
  anchorLinksWidget: { title: Localized };
  webViewWidget: { name: string | null; url: Localized };
  multiWidget: { widget: string | null };
  nutritionExplorerWidget: Omit<NutritionExplorerWidgetFragment, '__typename' | '_key' | '_type'>;
}

/** `_type` tells the kind of a widget. */
export type StaticPageWidget = {
  [Type in keyof WidgetFields]: { _key: string | null; _type: Type } & WidgetFields[Type];
}[keyof WidgetFields];

export interface StaticPage {
  _id: string;
  path: Slug;
  pageVariablesRaw: unknown;
  redirectUrl: Localized;
  widgets: StaticPageWidget[] | null;
  title: string | null;
  pageCSS: { code?: string | null } | null;
  pageHtml: { code?: string | null } | null;
}

export interface StaticPageRoute {
  _id: string;
  path: Slug;
  title: string | null;
  /** The page's path in each language. */
  localePath: Partial<Record<string, Slug>> | null;
  localeTitle: Localized;
  displayIndex: number | null;
  parent: { _id: string; _key?: string | null } | null;
  redirectUrl: Localized;
}
