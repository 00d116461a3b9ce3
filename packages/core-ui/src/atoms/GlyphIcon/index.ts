export { GlyphIcon, type GlyphName } from './GlyphIcon';
