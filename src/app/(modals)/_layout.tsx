import { Stack } from 'expo-router';

/** Each modal draws its own frame over the screen beneath. */
export default function ModalsLayout() {
  return (
    <Stack
      screenOptions={{
        headerShown: false,
        presentation: 'transparentModal',
        contentStyle: { backgroundColor: 'transparent' },
      }}
    />
  );
}
