import { Glyph, type IconProps } from '../Glyph';

export const Calendar = ({ color }: IconProps) => (
  <Glyph
    width={19}
    height={20}
    viewBox="0 0 19 20"
    fill={color}
    fillRule="nonzero"
    d="M6.5 1.75v1h6v-1a.75.75 0 0 1 1.5 0v1h1.5a2.5 2.5 0 0 1 2.5 2.5V16.5a2.5 2.5 0 0 1-2.5 2.5h-12A2.5 2.5 0 0 1 1 16.5V5.25a2.5 2.5 0 0 1 2.5-2.5H5v-1a.75.75 0 0 1 1.5 0m6 2.5h-6V5A.75.75 0 0 1 5 5v-.75H3.5a1 1 0 0 0-1 1V7h14V5.25a1 1 0 0 0-1-1H14V5a.75.75 0 0 1-1.5 0zM2.5 8.5v8a1 1 0 0 0 1 1h12a1 1 0 0 0 1-1v-8zM13.65 12a.6.6 0 0 1 .6.6v2.05a.6.6 0 0 1-.6.6H11.6a.6.6 0 0 1-.6-.6V12.6a.6.6 0 0 1 .6-.6z"
  />
);
