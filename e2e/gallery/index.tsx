/**
 * The design system on one page: every component in its variants and states. `?part=buttons` shows
 * one part alone, `?language=fr` the French texts.
 */
import '@/shell/install-styles';

import { registerRootComponent } from 'expo';
import { NavigationContext } from 'expo-router/react-navigation';
import { useEffect, useState, type ComponentType, type ContextType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ModalToasts } from '@/components/toaster/modal-toasts';
import { ToasterProvider } from '@/components/toaster/provider';
import { loadFonts } from '@/platform/fonts';
import { Box, Header, RuvProvider, ScrollView } from '@/ruv';
import { theme } from '@/ruv/themes/theme';
import { connectUi } from '@/ruv/ui-bridge';
import { IntlContext } from '@/state/intl';
import { createFormatter, FormatterContext } from '@/state/intl/format-message';
import messagesEnUS from '@/state/intl/messages/en-us';
import messagesFrCA from '@/state/intl/messages/fr-ca';
import { ISOs } from '@/utils/geolocation/countries';
import { LOCALE_DATA } from '@/utils/intl/locales';

import { parts } from './parts';
import { isFrench } from './say';

/**
 * Read once as the page loads; another part takes a new load.
 */
const query = new URLSearchParams(window.location.search);
// Connected before the first render. The test of the modal looks for its toast within the dialog
// itself.
connectUi({ LayerToasts: ModalToasts });

const locale = isFrench ? 'fr-CA' : 'en-US';
const { language, region, dateFormat } = LOCALE_DATA[locale];
/** The language alone: nothing here changes it. */
const intl = { locale, language, region, dateFormat, feCountryCode: ISOs[region] };
/**
 * The French messages are spread last and win; an id they lack keeps its English text instead of
 * having none.
 */
const formatter = isFrench
  ? createFormatter('fr-CA', { ...messagesEnUS, ...messagesFrCA })
  : createFormatter('en-US', messagesEnUS);

/** Pages ask whether they are the one on top: here they always are. */
const navigation = {
  isFocused: () => true,
  // Subscribing gives back a function to unsubscribe, which callers may return from an effect. No
  // event is ever sent.
  addListener: () => () => undefined,
} as unknown as ContextType<typeof NavigationContext>;

/**
 * The name serves three ends: label of the region, visible heading and test id, such as
 * part-buttons, for which the tests wait.
 */
function Section({ name, Part }: { name: string; Part: ComponentType }) {
  return (
    <Box role="region" aria-label={name} testID={`part-${name}`} p="$4" gap="$4">
      <Header variant="headerOne" accessibilityLevel={1} mb={0}>
        {name}
      </Header>
      <Part />
    </Box>
  );
}

/**
 * Nothing is drawn until loading the fonts has settled, whether it worked or failed. The test id
 * of a section therefore appears late enough for texts to be measured in the loaded fonts, and a
 * font that can't be loaded doesn't leave the page blank.
 */
function Gallery() {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    void loadFonts({ ...theme.cachedFonts }).finally(() => setIsReady(true));
  }, []);
  if (!isReady) return null;
  // Without a part in the address the whole gallery shows; a name that isn't a key of parts leaves
  // it empty.
  const wanted = query.get('part');
  return (
    <SafeAreaProvider>
      <IntlContext.Provider value={intl as ContextType<typeof IntlContext>}>
        <FormatterContext.Provider value={formatter}>
          <RuvProvider theme={theme}>
            <NavigationContext.Provider value={navigation}>
              <ToasterProvider>
                <ScrollView role="main" testID="gallery" flex={1} bg="token.background-default">
                  {Object.entries(parts)
                    .filter(([name]) => !wanted || name === wanted)
                    .map(([name, Part]) => (
                      <Section key={name} name={name} Part={Part} />
                    ))}
                </ScrollView>
              </ToasterProvider>
            </NavigationContext.Provider>
          </RuvProvider>
        </FormatterContext.Provider>
      </IntlContext.Provider>
    </SafeAreaProvider>
  );
}

registerRootComponent(Gallery);
