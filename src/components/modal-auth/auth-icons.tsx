import Svg, { Path } from 'react-native-svg';

import { primitive } from '@/ruv/themes/zu/primitives';

const hidden = { 'aria-hidden': true } as const;

export const GoogleIcon = () => (
  <Svg width={17} height={18} viewBox="0 0 17 18" {...hidden}>
    <Path
      fill="#4285F4"
      d="M16.66 9.2c0-.63-.06-1.25-.16-1.84H8.5v3.49h4.57a3.9 3.9 0 0 1-1.7 2.56v2.27h2.76c1.6-1.49 2.53-3.68 2.53-6.48Z"
    />
    <Path
      fill="#34A853"
      d="M8.5 17.5c2.3 0 4.22-.76 5.63-2.05l-2.76-2.13a5.13 5.13 0 0 1-7.64-2.7H.9v2.2A8.5 8.5 0 0 0 8.5 17.5Z"
    />
    <Path
      fill="#FBBC05"
      d="M3.73 10.62a5.1 5.1 0 0 1 0-3.24v-2.2H.9a8.5 8.5 0 0 0 0 7.64l2.83-2.2Z"
    />
    <Path
      fill="#EB4335"
      d="M8.5 3.88c1.25 0 2.37.43 3.25 1.27l2.44-2.43A8.5 8.5 0 0 0 .9 5.18l2.83 2.2A5.07 5.07 0 0 1 8.5 3.88Z"
    />
  </Svg>
);

export const AppleIcon = () => (
  <Svg width={17} height={18} viewBox="0 0 17 18" {...hidden}>
    <Path
      fill={primitive.$black}
      d="M12.2 9.5c0-1.9 1.6-2.8 1.6-2.9-.9-1.3-2.2-1.4-2.7-1.5-1.1-.1-2.2.7-2.8.7-.6 0-1.5-.7-2.4-.6-1.2 0-2.4.7-3 1.8-1.3 2.2-.3 5.5.9 7.3.6.9 1.4 1.9 2.3 1.8.9 0 1.3-.6 2.4-.6s1.4.6 2.4.6c1 0 1.6-.9 2.2-1.8.7-1 1-2 1-2.1-.1 0-1.9-.7-1.9-2.7ZM10.4 4c.5-.6.8-1.4.7-2.3-.7 0-1.6.5-2.1 1.1-.4.5-.8 1.4-.7 2.2.8.1 1.6-.4 2.1-1Z"
    />
  </Svg>
);

export const EmailIcon = () => (
  <Svg width={23} height={24} viewBox="0 0 23 24" {...hidden}>
    <Path
      fill={primitive.zu.$dodBrown}
      d="M19.2 4.5H3.8c-1 0-1.9.9-1.9 1.9v11.2c0 1 .9 1.9 1.9 1.9h15.4c1 0 1.9-.9 1.9-1.9V6.4c0-1-.9-1.9-1.9-1.9Zm0 3.8-7.7 4.7-7.7-4.7V6.4l7.7 4.7 7.7-4.7v1.9Z"
    />
  </Svg>
);
