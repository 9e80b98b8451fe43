/** The texts that are there before any data is loaded. Each module adds its table to CodeLanguageCfg. */
import './cnInit';
import './enInit';
import './viInit';
import './login';
import './cn5';
