import { Path } from 'react-native-svg';

import { Mirrored } from './Mirrored';
import { fills } from './style';

/** Head and shoulders. */
export const HeadSilhouette = () => (
  <>
    <Path
      d="M0 275C2 240 24 222 60 212C92 204 112 198 113 184L113 150L177 150L177 184C178 198 198 204 230 212C266 222 288 240 290 275Z"
      fill={fills.body}
    />
    <Path d="M113 160C122 180 168 180 177 160L177 176C166 196 124 196 113 176Z" fill={fills.medium} />
    <Mirrored axis={145}>
      <Path d="M197 92C206 86 210 96 207 108C205 120 198 126 193 122Z" fill={fills.body} />
    </Mirrored>
    <Path
      d="M145 30C182 30 198 56 198 92C198 136 174 176 145 176C116 176 92 136 92 92C92 56 108 30 145 30Z"
      fill={fills.body}
    />
    <Path
      d="M92 99C88 40 104 0 145 0C186 0 202 40 198 99C196 84 190 72 182 64C160 72 130 72 108 64C100 72 94 84 92 99Z"
      fill={fills.dark}
    />
  </>
);
