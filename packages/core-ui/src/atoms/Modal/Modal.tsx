import { Children, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { PlatformPressable } from '../../styling/PlatformPressable';
import { useReaderStart, useReturnToOpener } from '../../styling/readerWay';
import { Box } from '../Box';
import { Button, type ButtonProps } from '../Button';
import { Center } from '../Center';
import { GlyphIcon, type GlyphName } from '../GlyphIcon';
import { Text } from '../Text';
import { ModalWindow } from './ModalWindow';

interface Props {
  isVisible: boolean;
  /** The shopper wants it gone: by a tap beside it or the phone's back button. */
  onClose: () => void;
  children?: ReactNode;
  testID?: string;
}

const Dialog = (props: ComponentProps<typeof Box>) => (
  <Box
    ref={useReaderStart()}
    wide
    p="s24"
    gap="s12"
    bg="surface.light"
    borderRadius="r16"
    accessibilityViewIsModal
    {...props}
  />
);

/** A dialog in the middle of the screen. Its pieces come in the order in which they are given. */
export function Modal({ isVisible, onClose, children, testID }: Props) {
  useReturnToOpener(isVisible);
  return (
    <ModalWindow isVisible={isVisible} onClose={onClose}>
      <Center flex={1} px="s24" bg="singletons.black:o50">
        <PlatformPressable accessible={false} onPress={onClose} style={StyleSheet.absoluteFill} />
        <Dialog testID={testID}>{children}</Dialog>
      </Center>
    </ModalWindow>
  );
}

interface HeaderProps {
  icon?: GlyphName;
  children?: ReactNode;
}

Modal.Header = ({ icon, children }: HeaderProps) => (
  <Center>
    {icon && <GlyphIcon name={icon} size={36} color="singletons.black" />}
    {children}
  </Center>
);

Modal.Title = ({ children }: { children: ReactNode }) => (
  <Text fontSize="md" fontWeight="heavy" textAlign="center" accessibilityRole="header">
    {children}
  </Text>
);

Modal.Subtitle = ({ children }: { children: ReactNode }) => (
  <Text color="textBody" textAlign="center">
    {children}
  </Text>
);

interface BottomProps {
  direction?: 'row' | 'column';
  children?: ReactNode;
}

/** The buttons: side by side and equally wide, or one above the other. */
Modal.Bottom = ({ direction = 'row', children }: BottomProps) => (
  <Box pt="s12" gap={direction === 'row' ? 's16' : 's8'} style={{ flexDirection: direction }}>
    {Children.map(children, (button) => button && <Box flex={direction === 'row' ? 1 : undefined}>{button}</Box>)}
  </Box>
);

type ModalButtonProps = Omit<ButtonProps, 'children' | 'variant'> & { title: string };

Modal.Cancel = ({ title, ...props }: ModalButtonProps) => (
  <Button variant="solidGrey" {...props}>
    {title}
  </Button>
);

Modal.Submit = ({ title, ...props }: ModalButtonProps) => <Button {...props}>{title}</Button>;
