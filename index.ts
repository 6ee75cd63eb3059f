// First of all, since React Native takes no other rules once it has read them.
import './app/platform/touchRules';
import './app/entry';
