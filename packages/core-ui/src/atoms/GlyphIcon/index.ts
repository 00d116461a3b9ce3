export * from './GlyphIcon';
