import Svg, { Path } from 'react-native-svg';
import type { Drawing } from '@/common/images';

/** Logos of sign-in partners, from the free set "simple-icons". */
const logo =
  (path: string): Drawing =>
  (size) => (
    <Svg width={24} height={24} viewBox="0 0 24 24" {...size}>
      <Path d={path} />
    </Svg>
  );

export const FacebookLogo = logo(
  'M9.101 23.691v-7.98H6.627v-3.667h2.474v-1.58c0-4.085 1.848-5.978 5.858-5.978.401 0 .955.042 1.468.103a8.68 8.68 0 0 1 1.141.195v3.325a8.623 8.623 0 0 0-.653-.036 26.805 26.805 0 0 0-.733-.009c-.707 0-1.259.096-1.675.309a1.686 1.686 0 0 0-.679.622c-.258.42-.374.995-.374 1.752v1.297h3.919l-.386 2.103-.287 1.564h-3.246v8.245C19.396 23.238 24 18.179 24 12.044c0-6.627-5.373-12-12-12s-12 5.373-12 12c0 5.628 3.874 10.35 9.101 11.647Z',
);

/** The maker asks for its four colours on a light ground. */
export const GoogleLogo: Drawing = ({ width = 24, height = 24 }) => (
  <Svg width={width} height={height} viewBox="0 0 24 24">
    <Path
      fill="#4285F4"
      d="M23.52 12.27c0-.85-.08-1.67-.22-2.45H12v4.63h6.46a5.52 5.52 0 0 1-2.4 3.62v3h3.88c2.27-2.09 3.58-5.17 3.58-8.8z"
    />
    <Path
      fill="#34A853"
      d="M12 24c3.24 0 5.96-1.07 7.94-2.91l-3.88-3.01a7.2 7.2 0 0 1-10.72-3.78H1.33v3.1A12 12 0 0 0 12 24z"
    />
    <Path fill="#FBBC05" d="M5.34 14.3a7.2 7.2 0 0 1 0-4.6V6.6H1.33a12 12 0 0 0 0 10.8l4.01-3.1z" />
    <Path
      fill="#EA4335"
      d="M12 4.75c1.76 0 3.35.61 4.6 1.8l3.44-3.44A12 12 0 0 0 1.33 6.6l4.01 3.1A7.17 7.17 0 0 1 12 4.75z"
    />
  </Svg>
);
