// The published types know the whole library only; these are the pieces that the app loads.
declare module 'node-forge/lib/forge' {
  import forge = require('node-forge');
  export = forge;
}
declare module 'node-forge/lib/des';
declare module 'node-forge/lib/pem';
declare module 'node-forge/lib/rsa';
