import { Button } from '../../atoms/Button';
import { GlyphIcon, type GlyphName } from '../../atoms/GlyphIcon';

interface Props {
  glyph: GlyphName;
  title: string;
  isLoading: boolean;
  isDisabled: boolean;
  onPress: () => void;
}

export const SocialButton = ({ glyph, title, ...button }: Props) => (
  <Button
    variant="solidDark"
    textTransform="none"
    accessoryLeft={<GlyphIcon name={glyph} size={18} color={button.isDisabled ? 'inputBorder' : 'singletons.black'} />}
    {...button}
  >
    {title}
  </Button>
);
