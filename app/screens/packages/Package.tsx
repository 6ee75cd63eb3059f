/*
 * Exports what `placeholder` makes for the name 'Package', without logic of its own.
 */
import { placeholder } from '@/screens/placeholder';

export default placeholder('Package');
