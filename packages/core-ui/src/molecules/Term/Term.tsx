import { push, useAppNavigation } from 'core-hooks';
import { Routes } from 'core-routes';
import { Logger } from 'core-utils';

import { Box } from '../../atoms/Box';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { Row } from '../../atoms/Row';
import { Switch } from '../../atoms/Switch';
import { Text } from '../../atoms/Text';
import { useTextLink } from '../../styling/useTextLink';
import { testID } from '../../testID';

export interface TermProps {
  /** The sentence is made of the text before the link, the link and the text after it. */
  perex?: string | null;
  link?: string | null;
  suffix?: string | null;
  /** The page with the whole wording. Without it there is no link. */
  url?: string | null;
  versionId?: string | null;
  isChecked?: boolean;
  onPressCheck?: (versionId: string, isChecked: boolean) => void;
  showCheckBox?: boolean;
  /** Puts the switch behind the sentence. */
  inverted?: boolean;
}

/** A consent that a switch or a press on its sentence gives and takes back. The caller keeps its state. */
export function Term({
  perex,
  link,
  suffix,
  url,
  versionId,
  isChecked = false,
  onPressCheck,
  showCheckBox = true,
  inverted = false,
}: TermProps) {
  const navigation = useAppNavigation();
  const linkProps = useTextLink(() => url && push(navigation, Routes.WEB, { url }));
  const before = perex?.trim();
  const after = suffix?.trim();

  const check = (next: boolean) => {
    if (versionId) onPressCheck?.(versionId, next);
    else Logger.sentry.captureMessage('Term Version id is not exist');
  };

  const switchFor = (id?: string) => (
    <Box pl={inverted ? 's8' : 's0'} pr="s8">
      <Switch
        value={isChecked}
        onValueChange={check}
        accessibilityLabel={[before, link, after].filter(Boolean).join(' ')}
        testID={id}
      />
    </Box>
  );

  return (
    <Row wide align="center">
      {showCheckBox && !inverted && switchFor(testID.auth.registration.terms)}
      <PressableOpacity
        flex={1}
        accessible={false}
        disabled={!showCheckBox}
        onPress={() => check(!isChecked)}
        // One after another: the next sentence stands closer than a finger is wide.
        control="term"
        py="s2"
      >
        <Text fontSize="2xs" color="textBody" m={0}>
          {before && `${before} `}
          {url ? (
            <Text {...linkProps} fontSize="2xs" color="textBody" textDecoration="underline" m={0}>
              {link}
            </Text>
          ) : (
            link
          )}
          {after && (/^[.,;:!?)]/.test(after) ? after : ` ${after}`)}
        </Text>
      </PressableOpacity>
      {showCheckBox && inverted && switchFor()}
    </Row>
  );
}
