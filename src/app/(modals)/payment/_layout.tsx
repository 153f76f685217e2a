import { Stack } from 'expo-router';

const SCREENS = ['add-gift-card', 'transfer-gift-card', 'add-card'];

export default function PaymentLayout() {
  return (
    <Stack screenOptions={{ headerShown: false }}>
      {SCREENS.map((name) => (
        <Stack.Screen key={name} name={name} options={{ presentation: 'modal' }} />
      ))}
    </Stack>
  );
}
