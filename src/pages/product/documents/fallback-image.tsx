import Svg, { Path } from 'react-native-svg';

/** Stands in for a picture where the others beside it have one. */
export const FallbackImageSvg = (width: number, height: number) => (
  <Svg width={width} height={height} viewBox="0 0 1333 1333" aria-hidden>
    <Path fill="#000" fillOpacity={0.04} d="M0 0h1333v1333H0z" />
    <Path
      fill="none"
      stroke="#000"
      strokeOpacity={0.3}
      strokeWidth={50}
      strokeLinejoin="round"
      d="M492 467h350a50 50 0 0 1 50 50v300a50 50 0 0 1-50 50H492a50 50 0 0 1-50-50V517a50 50 0 0 1 50-50zm-50 340 130-150 90 100 90-110 140 160"
    />
  </Svg>
);
