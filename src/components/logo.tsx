import type { SvgProps } from 'react-native-svg';

import { svgLibrary } from '@/ruv/themes/shared/icons/registry';
import '@/ruv/themes/zu/logos';
import { useAuthContext } from '@/state/auth';
import { useLocale } from '@/state/intl';
import { LANGUAGES } from '@/utils/intl/locales';

const drawing = (name: string) =>
  function LogoDrawing(props: SvgProps) {
    const Drawing = svgLibrary[name];
    return Drawing ? <Drawing {...props} /> : null;
  };

export const ZuLogoRevamp = drawing('ZuLogoSecondary');
/** The loyalty programme's, in English and in French. */
export const WqLogoRevamp = drawing('ZuLogoTamselProg');
export const WqFrLogoRevamp = drawing('ZuLogoTamselProgFR');

/** A phone draws nothing that lacks one of them. */
type Size = Required<Pick<SvgProps, 'width' | 'height'>>;

/** The brand's logo; members see that of their programme. */
export function Logo(props: SvgProps & Size) {
  const { isAuthenticated } = useAuthContext();
  const { language } = useLocale();
  if (!isAuthenticated) return <ZuLogoRevamp {...props} />;
  return language === LANGUAGES.en ? <WqLogoRevamp {...props} /> : <WqFrLogoRevamp {...props} />;
}
