import { useWindowDimensions } from 'react-native';

/** The camera's picture covers the window and overhangs two of its sides; what lies in it moves back to the edges. */
export function useFullScreenCameraStyle(aspectRatio = 0.75) {
  const { width, height } = useWindowDimensions();
  if (height >= width) {
    const overflow = (height * aspectRatio - width) / 2;
    return { cameraStyle: { left: -overflow, right: -overflow }, contentStyle: { left: overflow, right: overflow } };
  }
  const overflow = (width * aspectRatio - height) / 2;
  return { cameraStyle: { top: -overflow, bottom: -overflow }, contentStyle: { top: overflow, bottom: overflow } };
}
