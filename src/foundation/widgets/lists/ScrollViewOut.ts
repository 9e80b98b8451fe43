import { ScrollView } from '../../../engine/ui/ScrollView';

/** The outer of two nested scroll views: what the inner one doesn't take moves it. */
export class ScrollViewOut extends ScrollView {}
