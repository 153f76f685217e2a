import { StatusBar } from 'react-native';

/** Clock and battery in white for as long as it is mounted, for a page that is dark beneath them. */
export const LightStatusBar = () => <StatusBar barStyle="light-content" />;
