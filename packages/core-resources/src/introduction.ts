import type { ImageSourcePropType } from 'react-native';

interface Clip {
  source: number;
  /** Its first frame. */
  poster: ImageSourcePropType;
}

/** The clips behind the first screen, one for each brand. */
export const introductionVideos: Record<'trovana' | 'lumisse', Clip> = {
  trovana: { source: require('../mp4/intro-video.mp4'), poster: require('../mp4/intro-video.jpg') },
  lumisse: { source: require('../mp4/intro-video-lumisse.mp4'), poster: require('../mp4/intro-video-lumisse.jpg') },
};

export const introductionPictures = {
  members: require('../png/members.png') as ImageSourcePropType,
  notification: require('../png/notification.png') as ImageSourcePropType,
  scratchNotification: require('../png/scratch-notification.png') as ImageSourcePropType,
};

/** Animated drawings of the second brand. */
export const introductionAnimations = {
  club: require('../lottie/club.json') as object,
  messages: require('../lottie/messages.json') as object,
  tags: require('../lottie/tags.json') as object,
};
