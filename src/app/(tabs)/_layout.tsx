import { TabsLayout } from '@/shell/layouts/tabs-layout';

export const unstable_settings = { initialRouteName: 'index' };
export { tabBarStyles } from '@/shell/layouts/tab-bar-styles';

export default TabsLayout;
