import Svg, {Path, type SvgProps} from 'react-native-svg';

/** The drawing on a screen that has nothing to show: wind that blows leaves about. */
export function SvgComponent(props: SvgProps) {
  return (
    <Svg width={73} height={73} viewBox="0 0 73 73" fill="#BBBFC1" {...props}>
      {/* Gusts: lines with a curl at their end. */}
      <Path d="M8 27h27a6.5 6.5 0 1 0-6.4-7.7 1.25 1.25 0 0 1-2.5-.5A9 9 0 1 1 35 29.5H8a1.25 1.25 0 0 1 0-2.5z" />
      <Path d="M3 36h53.5a6 6 0 1 0-5.9-7.1 1.25 1.25 0 0 1-2.45-.5A8.5 8.5 0 1 1 56.5 38.5H3A1.25 1.25 0 0 1 3 36z" />
      <Path d="M14 45h30.5a8.5 8.5 0 1 1-8.35 10.1 1.25 1.25 0 0 1 2.45-.5A6 6 0 1 0 44.5 47.5H14a1.25 1.25 0 0 1 0-2.5z" />
      {/* Leaves, each an outline with its rib. */}
      <Path
        fillRule="evenodd"
        d="M7 15.5C5.5 8.5 9.5 3.5 18.5 3c.5 8.5-3.5 13-9.7 12.9l-1.9 2.9-1.7-1.1zM9.3 13.5c4.3-.2 6.7-3 6.9-8-5.7.8-8 3.6-7.3 7l3.2-3.7 1.2 1z"
      />
      <Path
        fillRule="evenodd"
        d="M60 17.5c-2.5-5.5-.3-10.5 7.5-13.5 3.3 7.3 1.3 12.4-4.3 14.3l-.7 3.2-2-.4zM62.3 16.2c3.7-1.5 5-4.5 3.7-9.2-4.7 2.2-6 5.1-4.5 8.1l1.7-4.2 1.5.6z"
      />
      <Path
        fillRule="evenodd"
        d="M13.5 66.5c-6.3.8-10-2.7-10.5-10.5 8-.5 12 2.9 11.9 8.7l2.6 2-1.2 1.6zM12.2 64c.1-4-2.2-6.1-6.9-6.2.7 4.7 3.2 6.7 6.2 6.5l-3.3-3 1-1.1z"
      />
      {/* Specks of dust. */}
      <Path d="M27 9h2v2h-2zM50 8h2v2h-2zM4 47h2v2H4zM66 45h2v2h-2zM28 62h2v2h-2zM60 63h2v2h-2z" />
    </Svg>
  );
}
