import { type AppTheme, type FontSize, type FontWeight, LINE_SLACK, typography, useTheme } from 'core-theme';
import { decode } from 'html-entities';
import { type ReactNode, useMemo } from 'react';
import type { ImageStyle, TextStyle } from 'react-native';
import { type MarkedStyles, Renderer, useMarkdown } from 'react-native-marked';

import { Box } from '../../atoms/Box';
import { Link } from './Link';

class KitRenderer extends Renderer {
  constructor(private body?: TextStyle) {
    super({ selectable: false });
  }

  /** Around runs of text the parser sets no style, and the platform's own would pull their lines apart. */
  override text(children: string | ReactNode[], style?: TextStyle) {
    return super.text(children, { ...this.body, ...style });
  }

  override link(children: string | ReactNode[], href: string, style?: TextStyle) {
    return (
      <Link key={this.getKey()} href={href} style={style}>
        {children}
      </Link>
    );
  }

  override linkImage(href: string, uri: string, alt?: string, style?: ImageStyle, title?: string) {
    return (
      <Link key={this.getKey()} href={href}>
        {this.image(uri, alt, style, title)}
      </Link>
    );
  }
}

const styleOf = (size: FontSize, color: string, weight: FontWeight = 'regular'): TextStyle => ({
  ...typography.fontSizes[size].neue,
  lineHeight: typography.fontSizes[size].neue.lineHeight - LINE_SLACK,
  fontFamily: typography.fontWeights.neue[weight],
  // The font file is bold already; asking for a weight as well would thicken it.
  fontWeight: 'normal',
  color,
});

function createStyles({ colors }: AppTheme): MarkedStyles {
  const headingOf = (size: FontSize) => ({
    ...styleOf(size, colors.textPrimary, 'heavy'),
    borderBottomWidth: 0,
    paddingBottom: 0,
  });
  const text = styleOf('3xs', colors.textBody);
  return {
    h1: headingOf('xl'),
    h2: headingOf('lg'),
    h3: headingOf('md'),
    h4: headingOf('sm'),
    h5: headingOf('xs'),
    h6: headingOf('2xs'),
    text,
    li: text,
    em: text,
    strikethrough: text,
    codespan: text,
    codeText: text,
    strong: styleOf('3xs', colors.textBody, 'heavy'),
    link: { ...text, color: colors.textPrimary, fontStyle: 'normal', textDecorationLine: 'underline' },
    paragraph: { paddingVertical: 4 },
  };
}

/** A text of the server in Markdown. */
export function Markdown({ children }: { children: string }) {
  const theme = useTheme();
  const options = useMemo(() => {
    const styles = createStyles(theme);
    return { styles, renderer: new KitRenderer(styles.text) };
  }, [theme]);
  // "strict" leaves alone what only looks like "&copy;", such as the parameters of a web address.
  return <Box>{useMarkdown(decode(children, { scope: 'strict' }), options)}</Box>;
}
