import { App } from '@/shell/app';
import { RootStack } from '@/shell/root-stack';

export const unstable_settings = { initialRouteName: '(tabs)' };

export default function RootLayout() {
  return (
    <App>
      <RootStack />
    </App>
  );
}
