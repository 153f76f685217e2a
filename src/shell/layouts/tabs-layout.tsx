import { router, Tabs } from 'expo-router';
import { memo, type ComponentProps, type ReactNode } from 'react';
import { Text, TouchableOpacity, View, type TouchableOpacityProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { StandardMobileHeader } from '@/components/mobile-header';
import { TopServiceModeNotification } from '@/components/service-mode-bar/notification';
import { PlatformImage, type PlatformImageProps } from '@/platform/image';
import { runAfterInteractions } from '@/platform/interactions';
import { hiddenAccessibilityPlatformProps } from '@/ruv/hidden-accessibility-props';
import { useIsDesktopWebBreakpoint } from '@/ruv/hooks/use-breakpoints';
import {
  ClickEventComponentNames,
  CustomEventNames,
  EventTypes,
} from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useAppTakeover } from '@/state/app-takeover';
import { useFormatMessage } from '@/state/intl/format-message';

import { AfterFirstScreen } from '../after-first-screen';
import { isFirstPageMissing } from '../tab-pages';

import { LARGEST_LABEL_SCALE, TAB_BAR_HEIGHT, tabBarStyles } from './tab-bar-styles';
import { tabs, type Tab } from './tabs';

type ScreenOptions = Exclude<ComponentProps<typeof Tabs>['screenOptions'], undefined | Function>;

function TabIcon({ tab, focused, label }: { tab: Tab; focused: boolean; label: string }) {
  const { menuIcon } = useAppTakeover();
  const own = focused ? tab.activeImage : tab.image;
  const source = tab.route === 'menu' && menuIcon ? menuIcon : own;
  const { BadgeComponent } = tab;
  return (
    <View style={tabBarStyles.iconArea}>
      <View style={[tabBarStyles.indicator, focused && tabBarStyles.focusedIndicator]} />
      <PlatformImage
        source={source as PlatformImageProps['source']}
        style={tabBarStyles.icon}
        accessibilityLabel={label}
        {...hiddenAccessibilityPlatformProps}
      />
      {BadgeComponent ? <BadgeComponent /> : null}
    </View>
  );
}

/** Without the address of its tab, which a browser would load anew. */
function TabButton({ href: _href, ...props }: { href?: string }) {
  const button = props as TouchableOpacityProps;
  return (
    <TouchableOpacity activeOpacity={0.3} {...button} style={[button.style, tabBarStyles.button]} />
  );
}

const logTabPress = ({ text, path }: Tab) =>
  runAfterInteractions(() =>
    logEvent(CustomEventNames.CLICK_EVENT, EventTypes.Other, {
      text,
      component: ClickEventComponentNames.NAV_BAR,
      componentId: path,
    }),
  );

const LONGEST_EVEN_LABEL = 6;

const header = () => <StandardMobileHeader />;
const headerWithoutNotification = () => <StandardMobileHeader hideTsm />;

const screenOptions: ScreenOptions = {
  freezeOnBlur: true,
  lazy: true,
  header,
  tabBarButton: TabButton,
  tabBarLabelPosition: 'below-icon',
  sceneStyle: tabBarStyles.scene,
};

/** Above the tabs' own bar, so that it never lies over what the screen shows. */
const screenLayout = ({ children }: { children: ReactNode }) => (
  <>
    <View style={tabBarStyles.content}>{children}</View>
    <AfterFirstScreen>
      <TopServiceModeNotification />
    </AfterFirstScreen>
  </>
);

export const TabsLayout = memo(function TabsLayout() {
  const formatMessage = useFormatMessage();
  const isDesktopWeb = useIsDesktopWebBreakpoint();
  const { bottom } = useSafeAreaInsets();

  const optionsOf = (tab: Tab): ScreenOptions => {
    const label = formatMessage({ id: tab.message });
    return {
      title: label,
      tabBarStyle: [tabBarStyles.tabBarStyle, { height: TAB_BAR_HEIGHT + bottom }],
      tabBarButtonTestID: `nav-with-picture-icon-${tab.text.replace(' ', '-')}`,
      headerShown: !tab.hasOwnHeader,
      ...(tab.route === 'index' && !isDesktopWeb ? { header: headerWithoutNotification } : {}),
      tabBarItemStyle: {
        paddingHorizontal: 0,
        // A long label takes more of the bar, or a narrow phone would cut it off.
        flex: Math.max(LONGEST_EVEN_LABEL, label.length),
        display: tab.route === 'my-code' && isDesktopWeb ? 'none' : 'flex',
      },
      tabBarIcon: ({ focused }) => <TabIcon tab={tab} focused={focused} label={label} />,
      tabBarLabel: ({ focused }) => (
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={LARGEST_LABEL_SCALE}
          style={focused ? tabBarStyles.focusedLabel : tabBarStyles.label}
        >
          {label}
        </Text>
      ),
    };
  };

  return (
    <Tabs screenOptions={screenOptions} screenLayout={screenLayout}>
      {tabs.map((tab) => (
        <Tabs.Screen
          key={tab.route}
          name={tab.route}
          options={optionsOf(tab)}
          listeners={{
            tabPress: (event) => {
              logTabPress(tab);
              if (!isFirstPageMissing(tab.route)) return;
              event.preventDefault();
              router.dismissTo(tab.path);
            },
          }}
        />
      ))}
    </Tabs>
  );
});
