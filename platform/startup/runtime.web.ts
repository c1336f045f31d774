import 'expo';
import './phoneColumn';
