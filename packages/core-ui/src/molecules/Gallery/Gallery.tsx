import { useTopNavigationHeight } from 'core-hooks';
import { Device, getColor, useTheme } from 'core-theme';
import { useWindowDimensions } from 'react-native';
import { GestureViewer } from 'react-native-gesture-image-viewer';

import { Box } from '../../atoms/Box';
import { Center } from '../../atoms/Center';
import { Image } from '../../atoms/Image';
import { testID } from '../../testID';

interface Props {
  /** The pictures' addresses. */
  images: string[];
  /** The picture to start with. Links bring any text: what is no place in the list counts as the first. */
  initialIndex?: number | string;
  /** After the last picture comes the first again. */
  loop?: boolean;
  /** A swipe down leaves the gallery, and so does the screen readers' own gesture: there is no button. */
  onClose: () => void;
}

const readIndex = (index: number | string, length: number) => {
  const place = Number(index);
  return Number.isInteger(place) && place >= 0 && place < length ? place : 0;
};

/** Pictures over the whole screen, to zoom into by two fingers or a double tap. */
export function Gallery({ images, initialIndex = 0, loop = false, onClose }: Props) {
  const theme = useTheme();
  const { width, height } = useWindowDimensions();
  const bar = useTopNavigationHeight();
  const room = height - bar.height - Device.footer.medium;

  return (
    <Box flex={1} onAccessibilityEscape={onClose}>
      {images.length > 0 && (
        <GestureViewer
          data={images}
          initialIndex={readIndex(initialIndex, images.length)}
          enableLoop={loop && images.length > 1}
          dismiss={{ direction: 'down' }}
          onDismiss={onClose}
          maxZoomScale={4}
          backdropStyle={{ backgroundColor: getColor(theme, 'background') }}
          renderItem={(uri, index) => (
            <Center wide tall>
              <Image
                source={uri}
                width={width}
                height={room}
                contentFit="contain"
                accessible
                accessibilityLabel={`${index + 1} / ${images.length}`}
                testID={testID.gallery.image}
              />
            </Center>
          )}
        />
      )}
    </Box>
  );
}
