import { Path } from 'react-native-svg';

import { Mirrored } from './Mirrored';
import { fills } from './style';

/** A standing toddler. */
export const Toddler = () => (
  <>
    <Mirrored axis={89.5}>
      <Path
        d="M118 118C134 122 142 134 148 150C153 164 160 176 164 188C167 198 160 206 152 202C145 196 140 188 135 178C130 168 126 158 122 150Z"
        fill={fills.body}
      />
      <Path d="M89 220L125 220C127 250 122 280 119 300L119 324L97 324C95 300 92 270 89 250Z" fill={fills.body} />
      <Path d="M131 54C139 50 142 58 140 66C138 74 131 76 128 72Z" fill={fills.body} />
      <Path
        d="M96 318L119 318C121 326 130 331 132 340C133 347 129 350 122 350L102 350C95 350 93 343 94 334Z"
        fill={fills.dark}
      />
    </Mirrored>
    <Path d="M76 98L103 98L108 118L71 118Z" fill={fills.light} />
    <Path
      d="M89.5 8C117 8 133 26 133 54C133 84 113 106 89.5 106C66 106 46 84 46 54C46 26 62 8 89.5 8Z"
      fill={fills.body}
    />
    <Path
      d="M89.5 4C118 4 134 20 134 50C129 40 122 34 112 30C106 26 100 18 96 22C90 30 70 28 58 36C52 40 48 46 45 52C45 20 60 4 89.5 4ZM86 6C84 0 92 -2 97 2C94 2 93 5 94 8Z"
      fill={fills.dark}
    />
    <Path
      d="M72 108C82 116 97 116 107 108C122 109 131 116 136 128L146 150C142 157 136 160 129 161C125 170 124 190 126 214C128 244 126 270 122 292L96 292C94 276 92 262 89.5 250C87 262 85 276 83 292L57 292C53 270 51 244 53 214C55 190 54 170 50 161C43 160 37 157 33 150L43 128C48 116 57 109 72 108Z"
      fill={fills.medium}
    />
    <Path d="M70 107C78 124 101 124 109 107L116 110C108 134 71 134 63 110Z" fill={fills.light} />
  </>
);
