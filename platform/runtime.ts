/** What the engine lacks: loading parts of the app on demand, and on phones addresses and text codings. */
import 'expo';
