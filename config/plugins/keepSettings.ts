import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { CodeGenerator, type ConfigPlugin, withDangerousMod, withProjectBuildGradle } from 'expo/config-plugins';

import { addLines } from './addLines';

const TAG = 'settings';

const quoteForShell = (value: string) => `'${value.replaceAll("'", "'\\''")}'`;
const quoteForGradle = (value: string) => `'${value.replaceAll('\\', '\\\\').replaceAll("'", "\\'")}'`;

/**
 * Each build reads app.config.ts again, and in Xcode's and Android Studio's windows it knows no variable of the shell.
 * So a project keeps the settings that it was made with.
 */
export const keepSettings =
  (settings: Record<string, string>): ConfigPlugin =>
  (config) => {
    const list = (write: (name: string, value: string) => string) =>
      Object.entries(settings).map(([name, value]) => write(name, value));

    const withXcode = withDangerousMod(config, [
      'ios',
      (made) => {
        const file = join(made.modRequest.platformProjectRoot, '.xcode.env');
        const { contents } = CodeGenerator.mergeContents({
          tag: TAG,
          src: readFileSync(file, 'utf8'),
          newSrc: list((name, value) => `export ${name}=${quoteForShell(value)}`).join('\n'),
          anchor: /^export NODE_BINARY/m,
          offset: 1,
          comment: '#',
        });
        writeFileSync(file, contents);
        return made;
      },
    ]);

    return withProjectBuildGradle(withXcode, (made) => {
      const lines = list((name, value) => `    environment '${name}', ${quoteForGradle(value)}`);
      const newSrc = ['subprojects {', '  tasks.withType(Exec).configureEach {', ...lines, '  }', '}'].join('\n');
      return addLines(made, { tag: TAG, newSrc, anchor: /^apply plugin/m, offset: 0 });
    });
  };
