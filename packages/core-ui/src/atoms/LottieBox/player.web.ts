import { DotLottieReact, setWasmUrl } from '@lottiefiles/dotlottie-react';

// By default the player loads its program from the internet.
setWasmUrl('/dotlottie-player.wasm');

export { DotLottieReact };
