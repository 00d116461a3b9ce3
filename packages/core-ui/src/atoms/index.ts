export { ActionSheetProvider } from './ActionSheetProvider';
export { ActivityIndicator } from './ActivityIndicator';
export { AfterFirstScreen } from './AfterFirstScreen';
export { Android } from './Android';
export { Apple } from './Apple';
export { AScrollView, ScrollView, type ScrollViewProps } from './AScrollView';
export { Beta } from './Beta';
export {
  BottomSheet,
  BottomSheetBackground,
  BottomSheetContainerComponent,
  BottomSheetFlashList,
  BottomSheetFlatList,
  BottomSheetFooter,
  BottomSheetModal,
  type BottomSheetModalProps,
  BottomSheetScrollView,
  BottomSheetTextInput,
  BottomSheetView,
} from './BottomSheet';
export { ABox, type ABoxProps, Box, type BoxProps } from './Box';
export {
  Button,
  type ButtonColor,
  type ButtonProps,
  buttonColor,
  buttonColorSchemes,
  buttonSize,
  buttonSizes,
  buttonVariant,
} from './Button';
export { Center } from './Center';
export { CheckBox } from './CheckBox';
export { Col } from './Col';
export { Counter } from './Counter';
export { createDynamicComponent } from './createDynamicComponent';
export { DismissKeyboard } from './DismissKeyboard';
export { Divider } from './Divider';
export { EmptyView } from './EmptyView';
export { FAB } from './FAB';
export { FadeLoading } from './FadeLoading';
export { Film, useFilm, useSilentPlayer } from './Film';
export { Flags } from './Flags';
export { Footer } from './Footer';
export { FullScreenBlur } from './FullScreenBlur';
export { FullWindowOverlay } from './FullWindowOverlay';
export { GlyphIcon, type GlyphName } from './GlyphIcon';
export { Gradient } from './Gradient';
export { HearthButton } from './HearthButton';
export { If } from './If';
export { Image, type ImageProps } from './Image';
export { Indicator, type TabFrame } from './Indicator';
export { InfoLabel } from './InfoLabel';
export { KeyboardAvoiding } from './KeyboardAvoiding';
export { Later, NextFrame } from './Later';
export { LottieBox } from './LottieBox';
export { Map, type MapHandle } from './Map';
export { Modal, ModalHost } from './Modal';
export { OpenStore } from './OpenStore';
export { Paginator } from './Paginator';
export { Portal } from './Portal';
export { PressableColor, type PressableColorProps } from './PressableColor';
export { PressableOpacity, type PressableOpacityProps } from './PressableOpacity';
export { PressableRipple, type PressableRippleProps } from './PressableRipple';
export { PressableScale, type PressableScaleProps } from './PressableScale';
export { ProductLabel } from './ProductLabel';
export { ProductPrice, useSaleLabel } from './ProductPrice';
export { ProgressBar } from './ProgressBar';
export { QRCode, xmlMonogramLogo } from './QRCode';
export { Radio } from './Radio';
export { RefreshControl } from './RefreshControl';
export { ARow, Row } from './Row';
export { SafeArea } from './SafeArea';
export { Cancel, SearchInput } from './SearchInput';
export { SelectButton } from './SelectButton';
export { SelectItem, type SelectItemProps } from './SelectItem';
export { Skeleton } from './Skeleton';
export { Spacer } from './Spacer';
export { Stagger } from './Stagger';
export { StatusBar } from './StatusBar';
export { Surface } from './Surface';
export { type IconName, Svg } from './Svg';
export { Switch } from './Switch';
export { Tab } from './Tab';
export { AText, type ATextProps, Text, type TextProps, type TextStyleProps } from './Text';
export { TextInput, type TextInputHandle, type TextInputProps } from './TextInput';
export { Unfolding, useFold } from './Unfolding';
export { WaveCircle } from './WaveCircle';
export { WebView, type WebViewHandle } from './WebView';
