import { useTranslation } from 'core-hooks';
import type { ReactNode } from 'react';

import { Box } from '../../atoms/Box';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';

interface Props {
  title?: string;
  /** Asks for the content that is still missing. */
  subtitle?: string;
  children?: ReactNode;
  onPress?: () => void;
}

const CardEditableTitle = ({ children }: { children?: ReactNode }) => (
  <Text fontSize="2xs" fontWeight="medium" color="textBody" lineHeight="s16" m={0}>
    {children}
  </Text>
);

/** A choice that was made, or has to be. A press anywhere on it leads to the choosing. */
export function CardEditable({ title, subtitle, children, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <PressableOpacity onPress={onPress}>
      <Row wide px="s10" py="s16" bg="surface.light" borderWidth="s1" borderColor="primary.base">
        <Box flex={1}>
          {title ? (
            <Text fontSize="2xs" fontWeight="bold" m={0} mb="s6">
              {title}
            </Text>
          ) : null}
          {subtitle && !children ? (
            <Text fontSize="2xs" fontWeight="medium" color="textBody" m={0}>
              {subtitle}
            </Text>
          ) : null}
          {children}
        </Box>
        <Box justify="center" pr="s8">
          <Text fontSize="2xs" fontWeight="medium" textDecoration="underline" m={0}>
            {t('general.edit')}
          </Text>
        </Box>
      </Row>
    </PressableOpacity>
  );
}

CardEditable.Title = CardEditableTitle;
