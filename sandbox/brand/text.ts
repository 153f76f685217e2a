export interface Text {
  en: string;
  fr: string;
}

export const t = (en: string, fr: string): Text => ({ en, fr });
