import { CodeGenerator } from 'expo/config-plugins';

interface Addition {
  /** Names the lines in the file. Where they stand already, they are replaced. */
  tag: string;
  newSrc: string;
  anchor: RegExp;
  /** How many lines below the anchor's beginning: 0 is before it. */
  offset: number;
}

/** Writes lines into a source file of the made project. */
export function addLines<File extends { modResults: { contents: string } }>(made: File, addition: Addition) {
  const src = made.modResults.contents;
  made.modResults.contents = CodeGenerator.mergeContents({ ...addition, src, comment: '//' }).contents;
  return made;
}
