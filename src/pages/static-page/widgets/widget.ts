import type { StaticPageWidget } from '@/remote/content/static-page-types';

/** The fields of one kind of widget. */
export type Widget<Type extends StaticPageWidget['_type']> = Extract<
  StaticPageWidget,
  { _type: Type }
>;
