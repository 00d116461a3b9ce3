import { Path } from 'react-native-svg';

import { Mirrored } from './Mirrored';
import { fills } from './style';

/** A standing child. */
export const KidSilhouette = () => (
  <>
    <Mirrored axis={89.5}>
      <Path
        d="M118 108C132 112 138 124 141 142C145 170 150 196 153 222C155 234 160 242 159 254C158 264 150 268 146 260C142 250 141 240 139 230C134 206 128 186 124 166Z"
        fill={fills.body}
      />
      <Path
        d="M89 280L124 280C126 320 122 350 119 380C117 404 118 430 116 452L98 452C97 426 96 404 95 380C94 350 92 330 89 306Z"
        fill={fills.body}
      />
      <Path d="M124 46C131 42 133 50 131 57C129 64 124 66 121 63Z" fill={fills.body} />
      <Path
        d="M97 448L116 448C118 458 128 464 130 472C131 477 128 480 122 480L101 480C96 480 95 474 96 466Z"
        fill={fills.dark}
      />
    </Mirrored>
    <Path d="M78 84L101 84L106 112L73 112Z" fill={fills.light} />
    <Path
      d="M89.5 6C113 6 125 22 125 46C125 72 108 92 89.5 92C71 92 54 72 54 46C54 22 66 6 89.5 6Z"
      fill={fills.body}
    />
    <Path
      d="M89.5 0C118 0 130 20 126 52C122 44 118 38 116 30C104 38 80 38 66 28C61 36 57 44 53 52C49 20 61 0 89.5 0Z"
      fill={fills.dark}
    />
    <Path
      d="M53 250L126 250C128 286 127 318 125 342L95 342C93 326 91 312 89.5 300C88 312 86 326 84 342L54 342C52 318 51 286 53 250Z"
      fill={fills.light}
    />
    <Path
      d="M74 102C82 110 97 110 105 102C118 104 129 110 135 124L141 164C136 168 130 169 125 168C126 200 126 226 126 252L53 252C53 226 53 200 54 168C49 169 43 168 38 164L44 124C50 110 61 104 74 102Z"
      fill={fills.medium}
    />
  </>
);
