import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text as NativeText } from 'react-native';

import { showAlert } from '@/platform/alert';
import { copyToClipboard } from '@/platform/clipboard';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { Button } from '@/ruv/components/button';
import { Checkbox } from '@/ruv/components/checkbox';
import { IconButton } from '@/ruv/components/icon-button';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { parseStringifiedJSON } from '@/utils/parse-stringified-json';

/** The rows of every page that shows testers what the app knows: a name, and its value as JSON. */

export const envTitleColor = Styles.color.grey.one;

type Value = string | number | boolean | null | undefined;

/** A switch that is off is an answer too. */
const toShown = (value: Value): string | number =>
  typeof value === 'boolean' ? String(value) : (value ?? 'unknown');

export const EnvTitle = ({ children }: { children: ReactNode }) => (
  <Box flex={1}>
    <Text color={envTitleColor}>{children}</Text>
  </Box>
);

const ValueBox = Box.withConfig({ bg: 'white', borderRadius: 'md', p: '$2' });

export const EnvDescription = ({ children }: { children: string | number }) => (
  <ValueBox mt="$2">
    <ScrollView horizontal>
      <NativeText selectable style={styles.value}>
        {JSON.stringify(parseStringifiedJSON({ value: children, defaultValue: children }), null, 2)}
      </NativeText>
    </ScrollView>
  </ValueBox>
);

interface EnvItemProps {
  envKey: string;
  value: Value;
  /** What the value is, told when it is copied. */
  infoMessage?: string;
}

export function EnvItem({ envKey, value, infoMessage }: EnvItemProps) {
  const copy = async () => {
    const text = typeof value === 'boolean' ? String(value) : value;
    if (!text || !(await copyToClipboard(String(text)))) return;
    showAlert({ title: infoMessage ?? `Copied text "${text}"`, buttons: [{ text: 'OK' }] });
  };
  return (
    <VStack width="full" mb="$2">
      <HStack alignItems="center">
        <EnvTitle>{envKey}</EnvTitle>
        <IconButton
          iconName="info"
          size="sm"
          aria-label={`Copy ${envKey}`}
          onPress={() => void copy()}
        />
      </HStack>
      <EnvDescription>{toShown(value)}</EnvDescription>
    </VStack>
  );
}

/** Shows a switch without being one. */
export const EnvItemBoolean = ({ envKey, value }: { envKey: string; value: unknown }) => (
  <Checkbox my="$4" value={envKey} aria-label={envKey} isChecked={Boolean(value)}>
    {envKey}
  </Checkbox>
);

interface ToggleProps {
  what: 'Value' | 'Section';
  isShown: boolean;
  onPress: () => void;
}

const Toggle = ({ what, isShown, onPress }: ToggleProps) => (
  <Button variant="ghost" size="sm" aria-expanded={isShown} onPress={onPress}>
    {`${isShown ? 'Hide' : 'Show'} ${what}`}
  </Button>
);

/** For what is long, or not for everybody who looks over the tester's shoulder. */
export function HiddenEnvItem({
  envKey,
  value,
  action,
}: Omit<EnvItemProps, 'infoMessage'> & { action?: ReactNode }) {
  const [isShown, setIsShown] = useState(false);
  return (
    <VStack width="full" mb="$1">
      <HStack alignItems="center">
        <EnvTitle>{envKey}</EnvTitle>
        <Toggle what="Value" isShown={isShown} onPress={() => setIsShown(!isShown)} />
        {action}
      </HStack>
      {isShown ? <EnvDescription>{toShown(value)}</EnvDescription> : null}
    </VStack>
  );
}

export const ServiceModeItem = ({ envKey, value }: { envKey: string; value: object }) => (
  <>
    <Header variant="headerFour" accessibilityLevel={3} mb="$1">
      {envKey}
    </Header>
    <ValueBox mb="$4">
      {Object.entries(value).map(([name, field]) => (
        <Text key={name}>{`${name}: ${Boolean(field)}`}</Text>
      ))}
    </ValueBox>
  </>
);

interface EnvListProps {
  data: Readonly<Record<string, Value>>;
  renderItem?: (key: string, value: Value, index: number) => ReactNode;
}

export const EnvList = ({
  data,
  renderItem = (key, value) => <EnvItem key={key} envKey={key} value={value} />,
}: EnvListProps) => Object.entries(data).map(([key, value], at) => renderItem(key, value, at));

/** Its content is built anew at each showing, and so reads anew what it shows. */
export function HiddenSection({ title, content }: { title: string; content: ReactNode }) {
  const [isShown, setIsShown] = useState(false);
  return (
    <VStack width="full" mb="$2">
      <HStack alignItems="center" justifyContent="space-between">
        <Header variant="headerThree" accessibilityLevel={2} mb="$0" flex={1}>
          {title}
        </Header>
        <Toggle what="Section" isShown={isShown} onPress={() => setIsShown(!isShown)} />
      </HStack>
      {isShown ? content : null}
    </VStack>
  );
}

const styles = StyleSheet.create({
  value: {
    color: primitive.zu.$dodBrown,
    fontFamily: 'monospace',
    fontSize: 12,
    lineHeight: 14,
    fontWeight: '400',
    textAlign: 'left',
  },
});
