import { Stack } from 'expo-router';

export default function ClaimPointsLayout() {
  return <Stack screenOptions={{ headerShown: false }} />;
}
